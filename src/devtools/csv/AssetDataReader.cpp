#include "devtools/csv/AssetDataReader.h"

namespace ZVTools {

DESCRIBE(AssetDataReader) {}

AssetDataReader& AssetDataReader::Instance() { NOT_BUILT(); }

void AssetDataReader::ExportAssetToCsv(const std::string& /*prefixName*/,
                                       const std::vector<Value>& /*assets*/,
                                       const Type& /*upgrade*/, const Titles& /*seqTitles*/,
                                       const std::string& /*key*/, const std::string& /*flag*/,
                                       bool /*useFlag*/) {
  NOT_BUILT();
}

void AssetDataReader::ExportAssetToCsv(const std::string& /*prefixName*/,
                                       const std::vector<Value>& /*srcLst*/,
                                       const Titles& /*seqTitles*/) {
  NOT_BUILT();
}

std::vector<std::shared_ptr<void>> AssetDataReader::LoadDataFromCsv(const std::string& /*csvTxt*/,
                                                                    const std::string& /*keyName*/,
                                                                    const Type& /*type*/) {
  NOT_BUILT();
}

void AssetDataReader::FillAllTitles(Titles& /*titles*/, const std::vector<Value>& /*assets*/,
                                    const std::string& /*flag*/, bool /*useFlag*/) const {
  NOT_BUILT();
}

void AssetDataReader::FillTypeTitles(Titles& /*titles*/, const Type& /*arrType*/) const {
  NOT_BUILT();
}

bool AssetDataReader::IsValidObject(const Type& /*tgtType*/, const std::string& /*flag*/,
                                    bool /*useFlag*/) const {
  NOT_BUILT();
}

std::vector<AssetDataReader::Row> AssetDataReader::ExportOneAssetDatas(
    const Titles& /*titles*/, const Value& /*bld*/, const Type& /*upgrade*/) const {
  NOT_BUILT();
}

void AssetDataReader::ReadObjectFields(const Titles& /*titles*/, Row& /*rowCtx*/,
                                       const Value& /*srcObj*/) const {
  NOT_BUILT();
}

bool AssetDataReader::WriteContextToFile(const std::string& /*prefixName*/,
                                         const Titles& /*titles*/,
                                         const std::vector<Row>& /*contexts*/) const {
  NOT_BUILT();
}

const Field* AssetDataReader::GetUpgradeField(const Type& /*asset*/,
                                              const Type& /*upgrade*/) const {
  NOT_BUILT();
}

void AssetDataReader::FillSingleAssetData(
    void* /*tgtObj*/, const Type& /*type*/,
    const Dictionary<std::string, std::string>& /*data*/) const {
  NOT_BUILT();
}

}  // namespace ZVTools
