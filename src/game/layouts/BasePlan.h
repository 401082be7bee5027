// Bases that come with the game are kept as drawings. A character is a cell of the ground: a letter
// the left top cell of a building, ":" what else the building covers, "." free ground. The first
// line tells the levels: "3 T4 #2" is 3 for all but the town center and the walls.
#pragma once

namespace BasePlan {

constexpr int mapWidth = 44;  // cells; a place is x + y * mapWidth

// The layout as it is saved and sent: {"map": [records of buildings]}. Throws on a broken plan.
std::string layout(std::string_view plan);

}  // namespace BasePlan
