#include "engine/view/modelView.hpp"

// Shows a model that its template keeps hidden, once the object exists.
class enableRenererScript : public Component {
public:
    Ref<ModelView> meshRenderer_;

    void start() override {
        if (meshRenderer_) meshRenderer_->enable(true);
    }
};

static const auto known = component<enableRenererScript>().data<&enableRenererScript::meshRenderer_>();
