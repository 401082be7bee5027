// Marks for the developers' table reader.
#pragma once

namespace CSV {

struct CrucialAttribute {};     // a row in which this field is empty is dropped
struct JointArrayAttribute {};  // not copied with the other fields

}  // namespace CSV
