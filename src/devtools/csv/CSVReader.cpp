#include "devtools/csv/CSVReader.h"

namespace CSV {

DESCRIBE(CSVReader) {}

DESCRIBE(CustomFiledName) {}

}  // namespace CSV
