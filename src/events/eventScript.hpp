#pragma once
#include "company/history.hpp"
#include "company/places.hpp"
#include "engine/draw/picture.hpp"
#include <string>
#include <vector>

class loadTextFiles;
class logicScript;
class mainScript;
class newsScript;
class textScript;

// The history of the world: what is invented, released and given up, month by month.
class eventScript : public Component {
public:
    static constexpr int place = Place::controller;

    // Lets everything happen whose month has come. What lies further back comes silently, as if it had always
    // been there; whatever is there already, as after loading, stays as it is.
    void Events();

    void start() override;

private:
    void Happen(const HistoryEvent& event);
    void AddForschung(const HistoryEvent& event);
    void AddKopierschutz(const HistoryEvent& event);
    void AddEngine(const HistoryEvent& event);
    void CreateModPlatform(const HistoryEvent& event);
    void ReleaseFirstGame(int platformID);
    void RemovePlatform(const HistoryEvent& event);

    struct News {
        std::string line; // of the company's history
        std::string title, text;
        Picture picture;
    };
    // Tells the player, unless the event belongs to the past or its kind of news isn't wanted.
    void Announce(const HistoryEvent& event, const News& news);
    bool IsToday(const HistoryEvent& event) const;
    bool IsFirstWeek() const;
    int YearsSince(const HistoryEvent& event) const;

    std::vector<HistoryEvent> timetable_; // history and platforms, by date
    size_t next_ = 0;                     // the first that hasn't happened in this scene

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
    Main<loadTextFiles> ltS_;
    Main<newsScript> newsS_;
};
