// Writes typed records into CSV files for the designers, one row for each upgrade level, and reads
// rows back into records.
#pragma once

namespace ZVTools {

class AssetDataReader {
 public:
  using Titles = std::vector<std::string>;
  using Row = std::vector<std::string>;  // one cell for each title

  static AssetDataReader& Instance();

  // All selected assets with their upgrade rows. Where flag is given, only assets whose class has a
  // public field of that name are selected, or with useFlag false only those without.
  void ExportAssetToCsv(const std::string& prefixName, const std::vector<Value>& assets,
                        const Type& upgrade, const Titles& seqTitles, const std::string& key,
                        const std::string& flag, bool useFlag);
  void ExportAssetToCsv(const std::string& prefixName, const std::vector<Value>& srcLst,
                        const Titles& seqTitles);
  // One new record for each row that has a cell under the key.
  std::vector<std::shared_ptr<void>> LoadDataFromCsv(const std::string& csvTxt,
                                                     const std::string& keyName, const Type& type);

 private:
  static constexpr const char* KeyLv = "level";
  std::string mKeyLv = KeyLv;  // title of the key column

  void FillAllTitles(Titles& titles, const std::vector<Value>& assets, const std::string& flag,
                     bool useFlag) const;
  void FillTypeTitles(Titles& titles, const Type& arrType) const;
  bool IsValidObject(const Type& tgtType, const std::string& flag, bool useFlag) const;
  std::vector<Row> ExportOneAssetDatas(const Titles& titles, const Value& bld,
                                       const Type& upgrade) const;
  void ReadObjectFields(const Titles& titles, Row& rowCtx, const Value& srcObj) const;
  bool WriteContextToFile(const std::string& prefixName, const Titles& titles,
                          const std::vector<Row>& contexts) const;
  const Field* GetUpgradeField(const Type& asset, const Type& upgrade) const;
  void FillSingleAssetData(void* tgtObj, const Type& type,
                           const Dictionary<std::string, std::string>& data) const;
  DESCRIBED(AssetDataReader)
};

}  // namespace ZVTools
