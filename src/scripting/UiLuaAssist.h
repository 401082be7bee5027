// Let scripts hear the game's widgets. A script adds an assist to a node; the assist takes over the
// callbacks of the widget there and tells its observers, who get the widget, the kind of event
// (check boxes and page navigators have only one) and what belongs to it:
//
//   local assist = game.QuvLua.UiLuaAssist.AddAssist(node, game.QuvLua.UiCellLuaAssist)
//   assist:InitEvents()
//   assist.LuaProxy:AddObserver(self, function(self, cell, kind, item) ... end)
#pragma once

#include "engine/object/Component.h"

namespace QuvData {
class LuaObserverProxy;
}

namespace QuvLua {

enum class cUiCellSk : int { None = 0, OnClick = 1, OnDrop = 2 };

enum class cUiItemSk : int { None = 0, OnClick = 1, OnDrop = 2 };

enum class cCustomBtnSk : int { None = 0, OnClick = 1, OnDoubleClick = 2 };

class UiLuaAssist : public Component {
 public:
  // The node's assist of that class; added when missing.
  static Ref<UiLuaAssist> AddAssist(Node* go, const Type& cls);

  const std::shared_ptr<QuvData::LuaObserverProxy>& LuaProxy();
  Ref<Component> View() const;  // the widget, once it has been found

  virtual void InitEvents() {}
  void onDestroy() override;
  virtual void Clear();

  void Notify(const ValueList& args);
  void ClearLuaProxy();

 protected:
  void Bind(Component* widget);  // observers get it

  std::shared_ptr<QuvData::LuaObserverProxy> mLuaProxy;  // made when it is first asked for
  DESCRIBED(UiLuaAssist)
};

class CheckBoxLuaAssist : public UiLuaAssist {
 public:
  void InitEvents() override;
  DESCRIBED(CheckBoxLuaAssist)
};

class UIPageNavigatorLuaAssist : public UiLuaAssist {
 public:
  void InitEvents() override;
  void onDestroy() override;
  DESCRIBED(UIPageNavigatorLuaAssist)
};

class UiCellLuaAssist : public UiLuaAssist {
 public:
  void InitEvents() override;
  DESCRIBED(UiCellLuaAssist)
};

class UiItemRefLuaAssist : public UiLuaAssist {
 public:
  void InitEvents() override;
  DESCRIBED(UiItemRefLuaAssist)
};

// Clicks on a node that carries a component of any class.
class UiCustomButtonLuaAssist : public UiLuaAssist {
 public:
  void InitTargetUi(const Type& type);
  void InitEvents() override;
  void OnClick();
  void OnDoubleClick();

 private:
  const Type* mTgtType = nullptr;
  DESCRIBED(UiCustomButtonLuaAssist)
};

}  // namespace QuvLua
