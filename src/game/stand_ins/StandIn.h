// Draws a picture for a name that has none: the same one each time, and one that tells by its words
// what it stands for.
//
//   IconGold, btnClose, Skill-Rage     a symbol, on a button if the name says so
//   BtnGreen, dialogBg, hpBar          buttons, boards and bars to be stretched
//   BID_GoldMine, ArcherTower_7        a building, of a level if there is a number
//   AID_Archer, HID_AthenaF            a troop or hero; with F its portrait
//   ArcherWalkRD_2                     how it moves: action, direction and frame
//
// A name that says none of it gets a tile in a colour of its own with the name on it. Atlas asks for
// them.
#pragma once

#include "engine/draw/Atlas.h"
#include "engine/draw/ShapePainter.h"

namespace standIn {

Atlas::Frame draw(const std::string& name);
// Where a thing of that name touches the ground, as a share of its picture from the top left.
Vec2 foot(const std::string& name);

// The words of a name in lower case: "btnUpSkill02" gives btn, up, skill and the number 2.
struct Words {
  std::vector<std::string> all;
  int number = 0;

  explicit Words(std::string_view name);
  bool has(std::string_view word) const { return std::ranges::find(all, word) != all.end(); }
  bool hasOne(std::string_view list) const;  // of words divided by blanks
};

// A colour from a small palette, steady for the name.
Color colorFor(std::string_view name);
unsigned hash(std::string_view name);

// Things fill a square of 100 units. False when the words name no symbol.
bool symbol(ShapePainter& painter, const Words& words);
bool isSymbol(const Words& words);

// How many letters of the name speak for a building or a figure; 0 when it is none.
int buildingLetters(const Words& words);
int figureLetters(const Words& words);
void building(ShapePainter& painter, const Words& words);
void figure(ShapePainter& painter, const std::string& name, const Words& words);

}  // namespace standIn
