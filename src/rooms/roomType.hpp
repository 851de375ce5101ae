#pragma once

// What a room is for. The numbers are stored and go by the text table of rooms.
namespace RoomType {
enum {
    development,
    office,
    research,
    production,
    marketing,
    support,
    toilet,
    breakRoom,
    motionCapture,
    server,
    qualityAssurance,
    warehouse,
    training,
    sound,
    grafik,
    console,
    count
};
}
