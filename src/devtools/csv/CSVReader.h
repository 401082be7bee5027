#pragma once

namespace CSV {

struct CSVReader {
  DESCRIBED(CSVReader)
};

struct CustomFiledName {
  DESCRIBED(CustomFiledName)
};

}  // namespace CSV
