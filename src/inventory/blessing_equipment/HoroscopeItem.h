// A blessing as it is shown on the tray, in the bag and on its target. It can be dragged, and flies
// to the bag when it is picked up.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Label;
class Particles;
class UiRoot;
struct BlessingItemData;

class HoroscopeItem : public NewEventDispatcher {
 public:
  static constexpr float MOVE_TIME = 0.5f;  // of the flight

  Ref<Particles> BlessMask;
  Ref<Label> TxtName;                 // in the blessing window
  Ref<Label> TxtName_Bag, TxtLv_Bag;  // in a bag
  float BlessMaskAlpha = 0.3f;

  void onStart() override;
  void init(const std::shared_ptr<BlessingItemData>& data);
  void SetNameVisible(bool isShow);
  Color getTextColor(int quality) const;
  void SetBlessMask(bool isShow);
  void SetClickEnable(bool isEnable);
  void SetMouseMove(Node* parent);      // a drag begins
  void SetMouseMoveOver(Node* parent);  // and ends there
  void SetMove(Vec3 target);            // flies
  void Move();                          // one step of it
  void OnDrag(Vec2 delta);
  void OnClick();
  void OnPress(bool pressed);

  const std::shared_ptr<BlessingItemData>& Data() const { return data; }
  void Data(const std::shared_ptr<BlessingItemData>& item) { data = item; }
  bool IsMoveOver() const { return isMoveOver; }
  Ref<Node> OriginalParent() const { return originalParent; }

 private:
  void placeEffect(Vec3 position);

  std::shared_ptr<BlessingItemData> data;
  Ref<Node> particleEffect;
  Ref<Node> dragRoot;
  Ref<UiRoot> root;
  Ref<Node> originalParent;  // before the drag
  Vec3 origianlParticlePos{0, 0, -5};
  Vec3 targetPos;
  float _xStep = 0, _yStep = 0;
  int totalMoveTime = 0, currTimeStep = 0;  // steps
  bool isDragging = false;
  bool isMoveOver = false;
  DESCRIBED(HoroscopeItem)
};
