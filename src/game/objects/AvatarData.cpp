/*
 * Describes a unit's record and turns a given cell into its number on the units' grid.
 */
#include "game/objects/AvatarData.h"

#include "game/QELUtility.h"

DESCRIBE(AvatarData, ObjectData) { FIELDS(friend_, isSuccor, trainRes); }

AvatarData::AvatarData(int objectID, int level, const MapPos& cell, bool friendly)
    : AvatarData(objectID, level, QELUtility::TwoDimenToOneDimen(cell, OT_Avatar), friendly) {}
