// The saved record of a scene object: what it is and where it stands. Buildings and units add
// their own fields.
#pragma once

struct ObjectData {
  int uniqueID = 0;  // within its base
  int objectID = 0;  // a QELObjectID
  int level = 0;
  int leftTopPos = 0;  // number of its left-top cell: on the building grid, of units on theirs

  ObjectData() = default;
  ObjectData(int objectID, int level, int leftTopPos = 0)
      : objectID(objectID), level(level), leftTopPos(leftTopPos) {}
  ObjectData(const ObjectData& other)  // without the side
      : uniqueID(other.uniqueID),
        objectID(other.objectID),
        level(other.level),
        leftTopPos(other.leftTopPos) {}
  ObjectData& operator=(const ObjectData&) = default;
  virtual ~ObjectData() = default;

  bool IsAttacker() const { return mIsAtker; }
  void IsAttacker(bool attacker) { mIsAtker = attacker; }
  int rune_level() const;  // of a wall, from the player's own runes; 0 for all else

 private:
  bool mIsAtker = false;
  DESCRIBED(ObjectData)
};
