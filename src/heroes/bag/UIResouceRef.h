// The icon of a resource.
#pragma once

#include "engine/object/Component.h"
#include "game/player/Resource.h"

class Image;

class UIResouceRef : public Component {
 public:
  Ref<Image> spriteIcon;

  static Ref<UIResouceRef> Create(Resource resourceType);
  void refresh(Resource resourceType);
  Resource Kind() const { return mResouceType; }

 private:
  // Holds until the first refresh; Create refreshes at once, so icons made there start with the
  // kind they were asked for.
  Resource mResouceType = RESOURCE_Gold;
  DESCRIBED(UIResouceRef)
};
