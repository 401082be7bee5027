#include "engine/web/Form.h"

Form& Form::add(std::string_view, std::string_view) { NOT_BUILT(); }
Form& Form::add(std::string_view, std::int64_t) { NOT_BUILT(); }
