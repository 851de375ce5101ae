#pragma once

bool HasFreeServers(); // for more players of the studio's online games
