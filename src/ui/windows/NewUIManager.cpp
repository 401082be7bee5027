/*
 * Makes panels from templates under UIRoot and holds one main panel and one tip panel, each in its
 * own reference. Opening a main panel closes the one before it, while the tip stays. Both are
 * closed the same way: Close first, then the node is destroyed.
 */
#include "ui/windows/NewUIManager.h"

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "ui/windows/NewBaseUI.h"

DESCRIBE(NewUIManager, Component) { PARTS(UIRoot); }

Ref<NewUIManager> NewUIManager::Instance() { return *live<NewUIManager>; }

void NewUIManager::onWake() { *live<NewUIManager> = this; }

static Ref<NewBaseUI> openPanel(const std::string& path, Node* root, Vec3 position) {
  const NewBaseUI* const pfb = Resources::load<NewBaseUI>(path);
  // Without a template the result is empty, so callers must check it.
  if (!pfb) return {};
  NewBaseUI* const screen = Node::instantiate(pfb, root);
  screen->node().localScale(Vec3::one());
  screen->node().localPosition(position);
  return screen;
}

static void closePanel(Ref<NewBaseUI>& screen) {
  // The reference is emptied before Close runs, so a Close that leads back here finds nothing to
  // close twice.
  const Ref<NewBaseUI> closed = std::exchange(screen, {});
  if (!closed) return;
  closed->Close();
  closed->node().destroy();
}

Ref<NewBaseUI> NewUIManager::CreateNewUI(NewUIType type) {
  // This comes before the type is looked at, so TypeNone just closes the present panel.
  ClearUI();
  std::string path;
  switch (type) {
    case NewUIType::TypeNone:
      return {};
    case NewUIType::TypeBlessing:
      path = std::string(BlessingUI_Url) + "BlessingUIRoot";
      break;
    case NewUIType::TypeHoroscope:
      path = std::string(BlessingUI_Url) + "HoroscopeUIRoot";
      break;
    case NewUIType::TypePlayerAvatar:
      path = std::string(PlayerAvatar_Url) + "MenuAvatarPanel";
      break;
  }
  return currUI = openPanel(path, UIRoot, {});
}

void NewUIManager::ClearUI() { closePanel(currUI); }

Ref<NewBaseUI> NewUIManager::CreatePopUI() {
  return popTipUI = openPanel(std::string(PlayerAvatar_Url) + "PopTipPanel", UIRoot, {0, 0, -10});
}

void NewUIManager::ClearPopUI() { closePanel(popTipUI); }

DESCRIBE_ENUM(NewUIManager::NewUIType) {
  MEMBERS(TypeNone, TypeBlessing, TypeHoroscope, TypePlayerAvatar);
}
