/*
 * Draws a portrait and its frame from the ids it is given, and reports a click to listeners.
 * NewInstance makes one from the prefab and applies both ids. The frame is drawn in one of two
 * ways, chosen by UseFrameTemplate: saved properties are copied onto a single frame, or one of
 * several ready frames is switched on by name.
 */
#include "social/profile/PlayerAvatar.h"

#include "config/core/GameplayConfManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "social/profile/LoadPrefabManager.h"
#include "ui/events/PlayerAvatarEvent.h"

static std::shared_ptr<Conf::GameplayConfManager::NormalConfig> settings() {
  return Conf::GameplayConfManager::Instance()
      ->GetConfig<Conf::GameplayConfManager::NormalConfig>();
}

DESCRIBE(PlayerAvatar, NewEventDispatcher) {
  PARTS(Icon, ClickBorder);
  HANDLERS(onClick);
}

void PlayerAvatar::onWake() {
  node().localScale(Vec3::one());
  node().localPosition({});
  ClickBorder->active(false);
  // The list is filled only once, so waking again does not add the same frames twice.
  if (ListFrame.empty()) initListFrame();
}

void PlayerAvatar::SetUnLock(bool unlocked) {
  isUnlock = unlocked;
  Icon->grey = unlocked ? 0 : 1;
}

Ref<PlayerAvatar> PlayerAvatar::NewInstance(Node* root, int avatarId, int frameId) {
  const Ref<Node> pfb =
      LoadPrefabManager::instance()->LoadPrefab(LoadPrefabManager::PlayerAvatarName);
  if (!pfb) return {};
  auto* const avatar = Node::instantiate(pfb.get(), root)->get<PlayerAvatar>();
  // New portraits do not take clicks; a list that wants them must call EnableClick(true) and also
  // SetUnLock(true), because onClick ignores a locked one.
  avatar->EnableClick(false);
  avatar->ChangeAvatar(avatarId);
  avatar->ChangeAvatarFrame(frameId);
  return avatar;
}

void PlayerAvatar::ChangeAvatar(int id) {
  avatarID = id;
  const auto row = Conf::CnfPlayerAvatarManager::Instance()->GetAvatarData(id);
  // An id without a row falls back to "Head_1", so the icon always gets a picture name.
  const std::string picture = row ? row->image_rec : "Head_1";
  Icon->node().name = picture;
  Icon->picture(picture);
  const auto open = settings();
  // Missing settings count as open. This also makes the icon active again, so HideAvatar has to be
  // called after ChangeAvatar.
  Icon->node().active(!open || open->IsOpenPlayerAvatar());
}

void PlayerAvatar::HideAvatar() { Icon->node().active(false); }

void PlayerAvatar::ChangeAvatarFrame(int id) {
  frameID = id;
  const auto row = Conf::CnfPlayerAvatarManager::Instance()->GetAvatarFrameData(id);
  // An id without a row gets a name built from the id: 7 gives "frame_7".
  const std::string picture = row ? row->image_rec : "frame_" + std::to_string(id);
  if (LoadPrefabManager::instance()->UseFrameTemplate()) {
    CopyFrameProperties(picture);
  } else {
    // The comparison also switches off the frame shown before; a name that matches none leaves all
    // of them off.
    for (const Ref<Node>& frame : ListFrame) frame->active(frame->name == picture);
  }
  const auto open = settings();
  if (open && !open->IsOpenPlayerAvatarFrame()) HideFrame();
}

void PlayerAvatar::CopyFrameProperties(const std::string& frameName) {
  const auto shape = LoadPrefabManager::instance()->GetFrameRef(frameName);
  const Node* const border = node().find("Border");
  Node* const frame = shape && border ? border->child(0) : nullptr;
  if (!frame) return;
  frame->active(true);
  // Stops at the shorter of the two lists: with 4 children and 3 saved borders, only children 0 to
  // 2 are written.
  for (int i = 0; i < std::min<int>(frame->childCount(), std::ssize(shape->borders)); ++i) {
    Node& part = *frame->child(i);
    const LoadPrefabManager::UIBorderRef& saved = shape->borders[i];
    part.active(saved.active);
    part.localPosition(saved.position);
    part.localAngles(saved.eulerAngles);
    part.localScale(saved.scale);
    if (Image* const image = part.get<Image>()) {
      image->picture(saved.spriteName);
      image->depth = saved.depth;
    }
  }
}

void PlayerAvatar::HideFrame() {
  for (const Ref<Node>& frame : ListFrame) frame->active(false);
}

void PlayerAvatar::EnableClick(bool isEnable) {
  if (auto* const touch = get<BoxCollider>()) touch->enabled(isEnable);
}

void PlayerAvatar::SetChoosedBorder() { ClickBorder->active(isChoosed); }

void PlayerAvatar::onClick() {
  if (!isUnlock) return;
  // Set before the event goes out, so that a listener can find the clicked portrait through
  // IsChoosed. The border follows only when SetChoosedBorder is called.
  isChoosed = true;
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::Click));
}

void PlayerAvatar::initListFrame() {
  const Node* const border = node().find("Border");
  // With the template there are no separate frames to switch, so the list stays empty.
  if (!border || LoadPrefabManager::instance()->UseFrameTemplate()) return;
  for (Node* const frame : border->children()) ListFrame.push_back(frame);
}
