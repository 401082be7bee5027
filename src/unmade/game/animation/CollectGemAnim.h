// Shows for a moment how many gems were won.
#pragma once

#include "engine/object/Component.h"

class ClipPlayer;
class Label;

class CollectGemAnim : public Component {
 public:
  Ref<ClipPlayer> collectGemAnim;
  Ref<Label> txtNumber;

  void Play(int num);
  void onFrame() override;
  DESCRIBED(CollectGemAnim)
};
