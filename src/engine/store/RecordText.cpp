#include "engine/store/RecordText.h"

DESCRIBE(RecordSteps) {}

void RecordReader::fill(const Type& /*type*/, void* /*record*/, const ValueMap& /*values*/) {
  NOT_BUILT();
}

bool RecordReader::set(const ValueType& /*type*/, void* /*variable*/, const Value& /*value*/) {
  NOT_BUILT();
}

void RecordReader::report(const std::string& /*field*/, std::string_view /*problem*/) {
  NOT_BUILT();
}

namespace record {

Value values(const Type& /*type*/, void* /*record*/) { NOT_BUILT(); }

bool read(std::string_view /*text*/, const Type& /*type*/, void* /*record*/) { NOT_BUILT(); }

}  // namespace record
