// One item that speeds something up or defends a building, with its count. It hides itself when the
// player has none.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

class Image;
class Label;
struct BuildingData;
namespace Inv {
struct Item;
}

class BOAccItem : public Component {
 public:
  using ItemDlg = Delegate<void(BOAccItem* card)>;

  // Shortens an upgrade.
  class UseAccItemEvent : public ZVSnsEvent {
   public:
    struct ServerData {
      int code = 0;
      std::vector<std::shared_ptr<BuildingData>> build_list;  // whose upgrades end sooner
      std::shared_ptr<Inv::Item> item;                        // as the bag has it now
      DESCRIBED(ServerData)
    };

    void SetData(const std::string& item_guid, int build_id);
    std::shared_ptr<ServerData> Data();

   private:
    static constexpr const char* api_name = "build.accConstruction";
    DESCRIBED(UseAccItemEvent)
  };

  bool usePresetQuality = false;  // keeps the frame that the template has
  Ref<Image> sprQuality, sprIcon;
  Ref<Label> txtNum, icontext;
  Ref<Label> txtTime;  // of items for some days only; may be missing

  void Init(const std::string& code, const ItemDlg& callback);
  void RefreshUI();
  void Reposition();
  void OnClick();
  const std::string& AccItemCode() const { return mItemCode; }

 private:
  std::string mItemCode;
  ItemDlg mItemDlg;
  DESCRIBED(BOAccItem)
};
