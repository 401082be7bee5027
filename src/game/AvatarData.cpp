#include "game/AvatarData.h"

DESCRIBE(AvatarData, ObjectData) { FIELDS(friend_, isSuccor, trainRes); }

AvatarData::AvatarData(int /*objectID*/, int /*level*/, const MapPos& /*cell*/, bool /*friendly*/) {
  NOT_BUILT();
}
