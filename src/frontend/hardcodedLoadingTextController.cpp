#include "engine/input/screen.hpp"
#include "engine/scene/type.hpp"
#include "engine/ui/widget.hpp"

// On the label of the start-up's loading panel. No texts are loaded yet, so it knows its own, and goes by the
// device's language. In any other the label keeps what it says.
class HardcodedLoadingTextController : public Component {
public:
    void start() override {
        constexpr std::pair<std::string_view, std::string_view> texts[] = {
            {"nl", "Laden ..."},        {"en", "Loading ..."},     {"fr", "Chargement ..."},
            {"de", "Wird geladen ..."}, {"it", "Caricamento ..."}, {"es", "Cargado ..."}};
        for (const auto& [language, text] : texts)
            if (language == screen().language) object().get<Widget>()->text(text);
    }
};

static const auto known = component<HardcodedLoadingTextController>();
