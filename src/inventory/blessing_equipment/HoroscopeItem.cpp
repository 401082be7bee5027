/*
 * Shows one blessing with its particle effect and labels, and moves it in two ways. For a drag,
 * SetMouseMove hangs the node under another parent, OnDrag follows the pointer and
 * SetMouseMoveOver settles it in its new place. For a flight, SetMove works out the steps and Move
 * has to be called once per step until IsMoveOver. Clicks and presses are only passed on as
 * events, so the listener decides what they lead to. init or Data must have supplied a blessing
 * before SetNameVisible is called.
 */
#include "inventory/blessing_equipment/HoroscopeItem.h"

#include "engine/anim/Particles.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingTexts.h"
#include "inventory/blessings/BlessingUI.h"
#include "ui/events/HoroscopeItemEvent.h"

DESCRIBE(HoroscopeItem, NewEventDispatcher) {
  PARTS(BlessMask, TxtName, TxtName_Bag, TxtLv_Bag, BlessMaskAlpha);
  HANDLERS(OnDrag, OnClick, OnPress);
}

void HoroscopeItem::onStart() {
  dragRoot = &node();
  root = node().nearestAbove<UiRoot>();
  isDragging = isMoveOver = false;
}

void HoroscopeItem::init(const std::shared_ptr<BlessingItemData>& data) {
  this->data = data;
  const std::string& code = data->item_code;
  const auto effect = [](const std::string& kind) {
    return Resources::load<Node>("BlessingEffect/LM" + kind);
  };
  // The last two characters of the code choose the effect: a code ending in 07 loads LM07. A
  // shorter code is used whole, as the min keeps the subtraction from going below zero. If that
  // effect does not exist, LM01 is tried, and without it the item stays without an effect.
  const Node* pfb = effect(code.substr(code.size() - std::min<std::size_t>(2, code.size())));
  if (!pfb) pfb = effect("01");
  if (!pfb) return;
  particleEffect = Node::instantiate(pfb, &node());
  particleEffect->localScale(Vec3::one());
  if (BlessMask) BlessMask->startColor.a = BlessMaskAlpha;
  placeEffect(origianlParticlePos);
}

// The mask lies before it.
void HoroscopeItem::placeEffect(Vec3 position) {
  if (particleEffect) particleEffect->localPosition(position);
  if (BlessMask) BlessMask->node().localPosition(position - Vec3{0, 0, 1});
}

// Shows either the name for the window or the name and level for the bag. Texts and colour are
// read from the data at the time of the call, so it has to be called again after Data has changed.
void HoroscopeItem::SetNameVisible(bool isShow) {
  TxtName->node().active(isShow);
  TxtName_Bag->node().active(!isShow);
  TxtLv_Bag->node().active(!isShow);
  const auto show = [this](Label& label, const std::string& words) {
    label.text(words);
    label.color = getTextColor(data->quality);
  };
  show(isShow ? *TxtName : *TxtName_Bag, BlessingTexts::nameOf(*data));
  if (!isShow) show(*TxtLv_Bag, BlessingTexts::levelOf(*data));
}

Color HoroscopeItem::getTextColor(int quality) const {
  return BlessingUI::GetBlessingColor(quality);
}

void HoroscopeItem::SetBlessMask(bool /*isShow*/) {
  if (BlessMask) BlessMask->node().active(false);
}

void HoroscopeItem::SetClickEnable(bool isEnable) {
  if (auto* const touch = get<BoxCollider>()) touch->enabled(isEnable);
}

void HoroscopeItem::SetMouseMove(Node* parent) {
  // Has to be read before the node changes its parent, or the place to return to would be lost.
  originalParent = node().parent();
  node().parent(parent);
  // The scale used by OnDrag comes from the nearest UiRoot above, which may be another one under
  // the new parent.
  root = node().nearestAbove<UiRoot>();
  const Vec3 place = node().localPosition();
  node().localPosition({place.x, place.y, 0});
  placeEffect({0, 0, -30});
  isDragging = true;
}

// Without a parent nothing happens, and the item is still being dragged.
void HoroscopeItem::SetMouseMoveOver(Node* parent) {
  if (!parent) return;
  node().parent(parent);
  root = node().nearestAbove<UiRoot>();
  node().localPosition({0, 0, -10});
  placeEffect(origianlParticlePos);
  isDragging = false;
}

// Splits the way into equal steps. With a step time of 0.125 s the flight has 0.5 / 0.125 = 4
// steps, so a way of 80 in x gives 20 a step. If a step lasts longer than the flight, the count is
// 0, the division is left out and the first Move lands.
void HoroscopeItem::SetMove(Vec3 target) {
  isMoveOver = false;
  targetPos = target;
  currTimeStep = 0;
  totalMoveTime = static_cast<int>(MOVE_TIME / Clock::stepTime());
  const Vec3 way = target - node().localPosition();
  _xStep = totalMoveTime ? way.x / static_cast<float>(totalMoveTime) : 0;
  _yStep = totalMoveTime ? way.y / static_cast<float>(totalMoveTime) : 0;
}

void HoroscopeItem::Move() {
  if (isMoveOver) return;
  if (++currTimeStep < totalMoveTime) {
    node().localPosition(node().localPosition() + Vec3{_xStep, _yStep, 0});
    return;
  }
  // The last step sets the target itself, which removes rounding errors and also brings z, which
  // the steps leave alone.
  node().localPosition(targetPos);
  isMoveOver = true;
}

void HoroscopeItem::OnDrag(Vec2 delta) {
  if (!isDragging) return;
  // The pointer moves in pixels, the node in units of its UiRoot: 10 pixels at 0.5 units each
  // shift it by 5.
  const float units = root ? root->unitsPerPixel() : 1;
  node().localPosition(node().localPosition() + Vec3{delta.x * units, delta.y * units, 0});
}

void HoroscopeItem::OnClick() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(HoroscopeItemEvent::CLICK));
}

void HoroscopeItem::OnPress(bool pressed) {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(pressed ? HoroscopeItemEvent::PRESS
                                                             : HoroscopeItemEvent::RELEASE));
}
