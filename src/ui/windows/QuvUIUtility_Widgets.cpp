/*
 * Finds widgets by name below a node and sets their text, picture, atlas, greyness or visibility;
 * other helpers place objects across cameras, switch scene cameras and fill ladder and union
 * displays. The lookups by name accept a null root or a missing child and then do nothing,
 * returning null where they return something. The ladder and union helpers take their widgets
 * directly and need them to be non-null.
 */
#include "alliance/ladder/LadderConfgData.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"
#include "game/player/PlayerManager.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

Ref<Label> QuvUIUtility::SetLabel(Node* root, const std::string& name, const std::string& text) {
  Label* const label = root ? root->find<Label>(name) : nullptr;
  if (label) label->text(text);
  return label;
}

// Keeps the image's present atlas; AutoSetSprite is the one that looks for an atlas holding the
// picture.
Ref<Image> QuvUIUtility::SetSprite(Node* root, const std::string& name,
                                   const std::string& spriteName) {
  Image* const image = root ? root->find<Image>(name) : nullptr;
  if (image) image->picture(spriteName);
  return image;
}

void QuvUIUtility::AutoSetLabel(Node* root, const std::string& name, const std::string& text) {
  SetLabel(root, name, text);
}

void QuvUIUtility::AutoSetSprite(Node* root, const std::string& name,
                                 const std::string& spriteName) {
  AutoSetAtlasBySprite(root ? root->find<Image>(name) : nullptr, spriteName);
}

// The present atlas is kept if it has the picture. Otherwise the first built-in atlas that has it
// wins, and if none does, the image stays as it was.
void QuvUIUtility::AutoSetCustomAtlas(Image* sprite, const std::string& spriteName) {
  if (!sprite || (sprite->atlas && sprite->atlas->has(spriteName))) return;
  const PrefabAssets* const shared = PrefabAssets::Instance();
  if (!shared) return;
  for (const Ref<Atlas>& atlas : shared->builtinAtlases) {
    if (!atlas || !atlas->has(spriteName)) continue;
    sprite->atlas = atlas;
    return;
  }
}

void QuvUIUtility::AutoSetAtlasBySprite(Image* sprite, const std::string& spriteName) {
  if (!sprite) return;
  // The atlas is settled first, so that the picture's name is set on an atlas that holds it where
  // there is one.
  AutoSetCustomAtlas(sprite, spriteName);
  sprite->picture(spriteName);
}

// Changes the nodes below the root but not the root itself. Without recursion it stops at the
// direct children.
template <class W>
static void setGrey(Node* root, float grey, bool recursive) {
  if (!root) return;
  for (Node* child : root->children()) {
    if (recursive) setGrey<W>(child, grey, true);
    if (W* const widget = child->get<W>()) widget->grey = grey;
  }
}

void QuvUIUtility::SetGray(Node* root, float grey, bool recursive) {
  setGrey<Widget>(root, grey, recursive);
}

void QuvUIUtility::SetSpriteGray(Node* root, float grey, bool recursive) {
  setGrey<Image>(root, grey, recursive);
}

Ref<Node> QuvUIUtility::GetUiGameObject(Node* root, const std::string& name) {
  return root ? root->find(name) : nullptr;
}

Ref<Node> QuvUIUtility::SetUiGameObject(Node* root, const std::string& name, bool show) {
  const Ref<Node> found = GetUiGameObject(root, name);
  if (found) found->active(show);
  return found;
}

// The right edge in the parent's coordinates. The pivot offset plus 1 is the share of the width
// right of the pivot: at x 10, width 100, scale 2 and offset -0.5 the edge is 10 + 100 * 2 * 0.5 =
// 110.
float QuvUIUtility::GetWidgetRightPos(const Widget* widget) {
  const Node& node = widget->node();
  return node.localPosition().x +
         widget->relativeSize().x * node.localScale().x * (widget->pivotOffset().x + 1);
}

void QuvUIUtility::SetObjectToTargetPosition(Node* object, const Node* target) {
  const Camera* const from = Camera::drawing(target->layer);
  const Camera* const to = Camera::drawing(object->layer);
  if (!from || !to) return;
  // The two layers may be drawn by different cameras, so the screen point is the common ground:
  // the target's camera gives it and the object's camera turns it back into a world position. The
  // depth is then replaced with 0.
  const Vec3 place = to->toWorld(from->toScreen(target->position()));
  object->localPosition(object->toLocal({place.x, place.y, 0}));
}

// Returns just the cameras it switched off; keep the list, since ResetSceneCameras needs it to
// switch them on again.
std::vector<Ref<Camera>> QuvUIUtility::SetSceneCameras() {
  std::vector<Ref<Camera>> off;
  for (Camera* camera : Camera::all()) {
    // A camera stays on if it draws layer 11 or 12, the two bits of 0x1800, or carries a UiCamera.
    const bool showsScreens = (camera->layerMask & 0x1800) != 0 || camera->get<UiCamera>();
    if (showsScreens) continue;
    camera->enabled(false);
    off.push_back(camera);
  }
  return off;
}

void QuvUIUtility::ResetSceneCameras(const std::vector<Ref<Camera>>& cameras, bool active) {
  for (const Ref<Camera>& camera : cameras) {
    if (camera) camera->enabled(active);
  }
}

// Null when the ladder config is absent or has no row for the level; both callers handle that.
static std::shared_ptr<LadderConfig> ladderRow(int level) {
  const auto ladder = PlayerManager::instance()->mLadderCfg;
  return ladder ? ladder->GetConfig(level) : nullptr;
}

void QuvUIUtility::SetLadderIcons(Image* background, Label* levelText, int ladderLevel) {
  if (!Conf::GameSettingsConfManager::Instance()->Ladder()) return;
  const auto row = ladderRow(ladderLevel);
  // Without a row the text is hidden, but the background keeps its earlier picture.
  levelText->node().active(row != nullptr);
  if (!row) return;
  background->picture(row->icon_pic);
  background->naturalSize();
  // A row below level 1 shows its picture with an empty text.
  if (row->level < 1) return levelText->text("");
  // A sub-level below 1 is left out: the name "Gold" with 2 reads "Gold2", with 0 just "Gold".
  const std::string part = row->sub_level < 1 ? "" : std::to_string(row->sub_level);
  levelText->text(labelled(Conf::LangMappingKeys::Upwards_MatchLevel(), row->Name() + part));
}

void QuvUIUtility::SetLadderIcons(Image* background, Image* levelSprite, int ladderLevel) {
  if (!Conf::GameSettingsConfManager::Instance()->Ladder()) return;
  const auto row = ladderRow(ladderLevel);
  // The node is switched on again for a row with a level picture, since an earlier call may have
  // hidden it.
  levelSprite->node().active(row && !row->icon_lv.empty());
  if (!row) return;
  background->picture(row->icon_bg);
  background->naturalSize();
  if (row->icon_lv.empty()) return;
  levelSprite->picture(row->icon_lv);
  levelSprite->naturalSize();
}

void QuvUIUtility::SetUnionInfo(const protocol::s2c::Scmd30010_NewMsgUnionInfo* info, Image* banner,
                                Label* name) {
  // A missing record and an empty union id both mean no union: banner and name are hidden and keep
  // their old content.
  const bool member = info && !info->union_id.empty();
  banner->node().active(member);
  name->node().active(member);
  if (!member) return;
  banner->picture(cBannerPrefix + std::to_string(info->union_flag));
  name->text(info->union_name);
}
