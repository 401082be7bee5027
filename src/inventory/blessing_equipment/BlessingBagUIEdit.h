// Places and sizes of the models in the equip window, by building type.
#pragma once

struct BlessingBagUIEdit {
  struct BlessingUIEditData {
    std::string ID;
    int PosX = 0, PosY = 0;
    int ScaleX = 70, ScaleY = 70;
    DESCRIBED(BlessingUIEditData)
  };

  static BlessingBagUIEdit* Instance();

  std::shared_ptr<BlessingUIEditData> GetData(int id);
  void SaveData(const BlessingUIEditData& record);
  void SaveFile() {}

 private:
  void load();  // once

  std::shared_ptr<std::vector<std::shared_ptr<BlessingUIEditData>>> listData;
  DESCRIBED(BlessingBagUIEdit)
};
