/*
 * Connects widget callbacks to script observers. An assist sits on the widget's node; InitEvents
 * finds the widget, stores it as the proxy's data and sets callbacks that end in Notify. The proxy
 * is shared by all these steps and is made on demand, so Notify and View do nothing useful until
 * LuaProxy or Bind has run.
 */
#include "scripting/UiLuaAssist.h"

#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "heroes/bag/UIItemRef.h"
#include "scripting/LuaObserverProxy.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UIPageNavigator.h"

namespace QuvLua {

DESCRIBE_ENUM(cUiCellSk) { MEMBERS(None, OnClick, OnDrop); }

DESCRIBE_ENUM(cUiItemSk) { MEMBERS(None, OnClick, OnDrop); }

DESCRIBE_ENUM(cCustomBtnSk) { MEMBERS(None, OnClick, OnDoubleClick); }

DESCRIBE(UiLuaAssist, Component) {
  PROPERTIES(LuaProxy, View);
  FUNCTIONS(AddAssist, Clear, Notify, ClearLuaProxy, InitEvents);
}

// Returns null without a node or when the class is not an assist. That check is also what makes
// the static cast below valid.
Ref<UiLuaAssist> UiLuaAssist::AddAssist(Node* go, const Type& cls) {
  if (!go || !cls.is(typeOf<UiLuaAssist>())) return nullptr;
  Component* const known = go->get(cls);
  return static_cast<UiLuaAssist*>(known ? known : go->add(cls));
}

const std::shared_ptr<QuvData::LuaObserverProxy>& UiLuaAssist::LuaProxy() {
  if (!mLuaProxy) mLuaProxy = QuvData::LuaObserverProxy::NewInstance();
  return mLuaProxy;
}

// Reads the member directly, so that merely asking for the view does not make a proxy.
Ref<Component> UiLuaAssist::View() const {
  return mLuaProxy ? mLuaProxy->Data().as<Ref<Component>>() : nullptr;
}

void UiLuaAssist::Bind(Component* widget) { LuaProxy()->SetData(Ref<Component>(widget)); }

void UiLuaAssist::onDestroy() { ClearLuaProxy(); }
void UiLuaAssist::Clear() { ClearLuaProxy(); }

void UiLuaAssist::Notify(const ValueList& args) {
  // The local copy keeps the proxy alive if an observer clears this assist while it is being
  // notified.
  if (const auto observers = mLuaProxy) observers->Notify(args);
}

// Observers are removed first because a script may still hold the proxy. The next LuaProxy call
// makes a new one, which has no widget until InitEvents binds it again.
void UiLuaAssist::ClearLuaProxy() {
  if (mLuaProxy) mLuaProxy->ClearObservers();
  mLuaProxy = nullptr;
}

DESCRIBE(CheckBoxLuaAssist, UiLuaAssist) {}

void CheckBoxLuaAssist::InitEvents() {
  if (auto* const box = get<CheckBox>()) {
    Bind(box);
    // Clearing drops every earlier listener, so a second InitEvents does not report each change
    // twice.
    box->changed.clear();
    box->changed += {this, [this](bool on) { Notify({on}); }};
  } else if (auto* const ownBox = get<UICheckboxEx>()) {
    Bind(ownBox);
    ownBox->onStateChanged = {this, [this](UICheckboxEx* one) { Notify({one->IsChecked()}); }};
  }
}

DESCRIBE(UIPageNavigatorLuaAssist, UiLuaAssist) {}

void UIPageNavigatorLuaAssist::InitEvents() {
  auto* const pages = get<UIPageNavigator>();
  if (!pages) return;
  Bind(pages);
  pages->onPageChanged = {this, [this](int page) { Notify({page}); }};
}

// The navigator's callback is removed before the proxy goes.
void UIPageNavigatorLuaAssist::onDestroy() {
  if (auto* const pages = get<UIPageNavigator>()) pages->onPageChanged = nullptr;
  UiLuaAssist::onDestroy();
}

DESCRIBE(UiCellLuaAssist, UiLuaAssist) {}

void UiCellLuaAssist::InitEvents() {
  auto* const cell = get<UICell>();
  if (!cell) return;
  Bind(cell);
  cell->evtOnCellClick = {this,
                          [this](UICell*) { Notify({static_cast<int>(cUiCellSk::OnClick)}); }};
  // Observers get the kind first and then the dropped item; a click sends the kind alone.
  cell->evtOnCellDrop = {this, [this](UICell*, UIItemRef* item) {
                           Notify({static_cast<int>(cUiCellSk::OnDrop), item});
                         }};
}

DESCRIBE(UiItemRefLuaAssist, UiLuaAssist) {}

void UiItemRefLuaAssist::InitEvents() {
  auto* const icon = get<UIItemRef>();
  if (!icon) return;
  Bind(icon);
  icon->evtOnBagRefClick = {this,
                            [this](UIItemRef*) { Notify({static_cast<int>(cUiItemSk::OnClick)}); }};
  icon->evtOnBagRefDrop = {this, [this](UIItemRef*, UIItemRef* dragged) {
                             Notify({static_cast<int>(cUiItemSk::OnDrop), dragged});
                           }};
}

DESCRIBE(UiCustomButtonLuaAssist, UiLuaAssist) {
  HANDLERS(OnClick, OnDoubleClick);
  FUNCTIONS(InitTargetUi);
}

// The type must be stored first, since InitEvents finds the target through it.
void UiCustomButtonLuaAssist::InitTargetUi(const Type& type) {
  mTgtType = &type;
  InitEvents();
}

void UiCustomButtonLuaAssist::InitEvents() {
  Component* const target = mTgtType ? node().get(*mTgtType) : nullptr;
  // Copies the target's state at this moment; later changes to the target need another InitEvents.
  // Without a target the assist is disabled and both click handlers stay silent.
  enabled(target && target->enabled());
  if (target) Bind(target);
}

void UiCustomButtonLuaAssist::OnClick() {
  if (enabled()) Notify({static_cast<int>(cCustomBtnSk::OnClick)});
}

void UiCustomButtonLuaAssist::OnDoubleClick() {
  if (enabled()) Notify({static_cast<int>(cCustomBtnSk::OnDoubleClick)});
}

}  // namespace QuvLua
