#include "engine/store/Files.h"

const std::string& Files::data() { NOT_BUILT(); }

void Files::data(std::string /*folder*/) { NOT_BUILT(); }

const std::string& Files::application() { NOT_BUILT(); }

void Files::application(std::string /*folder*/) { NOT_BUILT(); }

const std::string& Files::packaged() { NOT_BUILT(); }

void Files::packaged(std::string /*folder*/) { NOT_BUILT(); }

const std::string& Files::working() { NOT_BUILT(); }

void Files::working(std::string /*folder*/) { NOT_BUILT(); }

std::string Files::inside(const std::string& /*folder*/, std::string_view /*name*/) { NOT_BUILT(); }

bool Files::isPlain(std::string_view /*name*/) { NOT_BUILT(); }

bool Files::exists(const std::string& /*file*/) { NOT_BUILT(); }

std::optional<std::string> Files::read(const std::string& /*file*/) { NOT_BUILT(); }

bool Files::write(const std::string& /*file*/, std::string_view /*bytes*/) { NOT_BUILT(); }

bool Files::writePrivate(const std::string& /*file*/, std::string_view /*bytes*/) { NOT_BUILT(); }

bool Files::append(const std::string& /*file*/, std::string_view /*bytes*/) { NOT_BUILT(); }

bool Files::remove(const std::string& /*file*/) { NOT_BUILT(); }

void Files::setAside(const std::string& /*file*/) { NOT_BUILT(); }

bool Files::folderExists(const std::string& /*folder*/) { NOT_BUILT(); }

bool Files::makeFolder(const std::string& /*folder*/) { NOT_BUILT(); }

void Files::removeFolder(const std::string& /*folder*/) { NOT_BUILT(); }

std::vector<std::string> Files::list(const std::string& /*folder*/) { NOT_BUILT(); }
