// A plain box for developers that tells of an item and acts on the bag without the server.
#pragma once

#include "engine/object/Component.h"

// Declared by name only, since the header holds these through Ref, pointers and shared_ptr; the
// source file includes the full types that it uses.
class ClickListener;
class Image;
class ItemDataManager;
class Label;
class Node;
class UIItemRef;
struct ItemConfig;
namespace Inv {
struct Item;
}

class UIInfoManager : public Component {
 public:
  // One for each kind of item.
  struct ItemInfoCf {
    // Set by open just before refreshUI, which reads it without a check.
    std::shared_ptr<Inv::Item> itRef;
    // Found by refreshUI from the code of the item; null if there is no row for it.
    std::shared_ptr<ItemConfig> itCf;
    Ref<Node> rootUi;
    Ref<Image> spriteItem;
    Ref<Label> txtName, txtInfo;

    virtual ~ItemInfoCf() = default;
    // Fills what all kinds share. Each override calls this first and then adds its own line to
    // txtInfo.
    virtual void refreshUI();
    DESCRIBED(ItemInfoCf)
  };
  struct EquipmentInfoCf : ItemInfoCf {
    void refreshUI() override;
    DESCRIBED(EquipmentInfoCf)
  };
  struct ConsumableInfoCf : ItemInfoCf {
    void refreshUI() override;
    DESCRIBED(ConsumableInfoCf)
  };
  struct PlansInfoCf : ItemInfoCf {
    void refreshUI() override;
    DESCRIBED(PlansInfoCf)
  };
  struct DecomposerInfoCf : ItemInfoCf {
    void refreshUI() override;
    DESCRIBED(DecomposerInfoCf)
  };

  Ref<ClickListener> btnClose, btnArm, btnUnarm, btnUse;
  Ref<Node> rootInfos;
  // The sections are members held by value, so open can point at one without owning it.
  EquipmentInfoCf equipmentCf;
  ConsumableInfoCf consumableCf;
  PlansInfoCf plansCf;
  DecomposerInfoCf decomposerCf;

  // Can be null, as onDestroy clears it.
  static UIInfoManager* sInstance();
  void open(UIItemRef* icon);
  void open(const std::shared_ptr<Inv::Item>& item);

  void onWake() override;
  void onStart() override;
  void onDestroy() override;

 private:
  void onButtonArm(Node* button);
  void onButtonUnarm(Node* button);
  void onButtonUse(Node* button);
  void onButtonClose(Node* button);
  void Hide();

  // Set by the open that takes an icon; the handlers of Arm, Unarm and Use pass it on.
  Ref<UIItemRef> uiSelectedRef;
  Ref<ItemDataManager> mDataMgr;
  DESCRIBED(UIInfoManager)
};

class BagSlot : public Component {
 public:
  DESCRIBED(BagSlot)
};
