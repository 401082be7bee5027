#include "engine/web/WebRequest.h"

#include "engine/time/Routine.h"

std::shared_ptr<WebRequest> WebRequest::get(std::string) { NOT_BUILT(); }
std::shared_ptr<WebRequest> WebRequest::post(std::string, const Form&) { NOT_BUILT(); }
std::shared_ptr<WebRequest> WebRequest::post(std::string, std::string) { NOT_BUILT(); }
std::shared_ptr<WebRequest> WebRequest::put(std::string, std::string) { NOT_BUILT(); }
void WebRequest::header(std::string_view, std::string_view) { NOT_BUILT(); }
void WebRequest::send() { NOT_BUILT(); }
void WebRequest::abort() { NOT_BUILT(); }
Wait WebRequest::finished() { NOT_BUILT(); }
std::string WebRequest::text() const { NOT_BUILT(); }
void WebRequest::poll() { NOT_BUILT(); }
void WebRequest::finishAll(double) { NOT_BUILT(); }
