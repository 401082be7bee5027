// Writes typed records into CSV files for the designers, one row for each upgrade level, and reads
// rows back into records. Assets are values that hold one (instanceOf, or a std::shared_ptr).
#pragma once

namespace ZVTools {

struct HiddenInEditor {};  // marks a field that is neither written nor read here

class AssetDataReader {
 public:
  using Titles = std::vector<std::string>;
  using Row = std::vector<std::string>;  // one cell for each title
  using Record = std::shared_ptr<void>;

  static AssetDataReader& Instance();

  // All selected assets with their upgrade rows. Where flag is given, only assets whose class has a
  // public field of that name are selected, or with useFlag false only those without. The file is
  // named after the prefix and the present minute.
  void ExportAssetToCsv(const std::string& prefixName, const std::vector<Value>& assets,
                        const Type& upgrade, const Titles& seqTitles, const std::string& key,
                        const std::string& flag, bool useFlag);
  // Records of one class.
  void ExportAssetToCsv(const std::string& prefixName, const std::vector<Value>& srcLst,
                        const Type& type, const Titles& seqTitles);

  // One new record for each row that has a cell under the key. A cell that does not fit its field
  // fails the whole call with std::invalid_argument.
  std::vector<Record> LoadDataFromCsv(const std::string& csvTxt, const std::string& keyName,
                                      const Type& type) const;
  template <class T>
  std::vector<std::shared_ptr<T>> LoadDataFromCsv(const std::string& csvTxt,
                                                  const std::string& keyName) const {
    std::vector<std::shared_ptr<T>> records;
    for (const Record& one : LoadDataFromCsv(csvTxt, keyName, typeOf<T>()))
      records.push_back(std::static_pointer_cast<T>(one));
    return records;
  }

  std::string importFile;  // what the next two read; without a name they do nothing
  // Fills each asset from the rows whose cell under the key is its own value, and replaces its
  // upgrade rows by theirs.
  void LoadAssetFromCsv(const std::vector<Value>& assets, const Type& upgrade,
                        const std::string& keyName) const;
  std::optional<std::vector<Record>> LoadAssetFromCsv(const std::string& keyName,
                                                      const Type& type) const;

 private:
  using RowMap = Dictionary<std::string, std::string>;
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
  void FillSingleAssetData(void* tgtObj, const Type& type, const RowMap& data) const;
  const Value::Instance* GetTargetObjectByKey(const std::vector<Value>& assets,
                                              const std::string& key,
                                              const std::string& kVal) const;
  void FillUpgradeAssetData(const Field& upFld, void* tgtObj, const Type& upgrade,
                            const RowMap& data) const;
  DESCRIBED(AssetDataReader)
};

}  // namespace ZVTools
