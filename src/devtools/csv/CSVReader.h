// Reads CSV text: the first line holds the column titles, every other one is a row. A cell never
// spans lines.
#pragma once

namespace CSV {

// A grid of cells, [column][line]. A cell that no line holds is none, which differs from empty.
using Grid = std::vector<std::vector<std::optional<std::string>>>;
using RowMap = Dictionary<std::string, std::string>;  // title to text, non-empty cells only
// The title of the column that feeds a field, where it is not the field's name.
using CustomFiledName = Delegate<std::string(const Field& fld)>;

class CSVReader {
 public:
  static CSVReader& Instance();

  Grid ReadCsvData(const std::string& csvText) const;
  // Rows with at least one cell. What does not fit its field or has no title fails the whole
  // reading with std::invalid_argument.
  std::vector<RowMap> ReadCsvDiagram(const std::string& csvText) const;
  ValueList ReadCsvToArray(const std::string& csvText) const;  // the same, for scripts
  std::vector<std::shared_ptr<void>> ReadCsvDiagram(const std::string& csvText, const Type& type,
                                                    const CustomFiledName& cParser = {}) const;
  template <class T>
  std::vector<std::shared_ptr<T>> ReadCsvDiagram(const std::string& csvText,
                                                 const CustomFiledName& cParser = {}) const {
    std::vector<std::shared_ptr<T>> records;
    for (const auto& one : ReadCsvDiagram(csvText, typeOf<T>(), cParser)) {
      records.push_back(std::static_pointer_cast<T>(one));
    }
    return records;
  }
  void DebugOutputGrid(const Grid& grid) const;
  // Copies public fields of the same name.
  void CopyProperties(const Value& tgtObj, const Value& srcObj) const;
  // The parts of a joined text as values of a unit type (bool, text, int, float).
  ValueList GetUnitTypeJointArray(const ValueType& type, const std::string& cStr,
                                  const std::string& spStr) const;
  // A cell as a value of a unit type or enumeration; none for other types.
  Value GetCellValue(const ValueType& type, const std::string& text) const;

 private:
  std::vector<std::string> SplitCsvLine(std::string_view line) const;
  std::shared_ptr<void> ReadCellData(const Grid& contexts, int cellY, const Type& type,
                                     const CustomFiledName& cParser) const;
  int GetFieldIndex(const Grid& contexts, const std::string& fName) const;  // -1 when missing
  Value GetUnitType(const ValueType& rcTp, const std::string& tStr) const;
  bool IsUnitType(const ValueType& tp) const;
  DESCRIBED(CSVReader)
};

}  // namespace CSV
