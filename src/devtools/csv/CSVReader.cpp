#include "devtools/csv/CSVReader.h"

namespace CSV {

DESCRIBE(CSVReader) {}

CSVReader& CSVReader::Instance() { NOT_BUILT(); }

Grid CSVReader::ReadCsvData(const std::string& /*csvText*/) const { NOT_BUILT(); }

std::vector<RowMap> CSVReader::ReadCsvDiagram(const std::string& /*csvText*/) const { NOT_BUILT(); }

std::vector<std::shared_ptr<void>> CSVReader::ReadCsvDiagram(
    const std::string& /*csvText*/, const Type& /*type*/,
    const CustomFiledName& /*cParser*/) const {
  NOT_BUILT();
}

void CSVReader::CopyProperties(const Value& /*tgtObj*/, const Value& /*srcObj*/) const {
  NOT_BUILT();
}

ValueList CSVReader::GetUnitTypeJointArray(const ValueType& /*type*/, const std::string& /*cStr*/,
                                           const std::string& /*spStr*/) const {
  NOT_BUILT();
}

std::vector<std::string> CSVReader::SplitCsvLine(const std::string& /*line*/) const { NOT_BUILT(); }

std::shared_ptr<void> CSVReader::ReadCellData(const Grid& /*contexts*/, int /*cellY*/,
                                              const Type& /*type*/,
                                              const CustomFiledName& /*cParser*/) const {
  NOT_BUILT();
}

int CSVReader::GetFieldIndex(const Grid& /*contexts*/, const std::string& /*fName*/) const {
  NOT_BUILT();
}

Value CSVReader::GetUnitType(const ValueType& /*rcTp*/, const std::string& /*tStr*/) const {
  NOT_BUILT();
}

bool CSVReader::IsUnitType(const ValueType& /*tp*/) const { NOT_BUILT(); }

}  // namespace CSV
