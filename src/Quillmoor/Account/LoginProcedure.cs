/*
 * Holds a single method with an empty body, so calling it changes nothing.
 */
namespace Quillmoor;

public static class LoginProcedure
{
    public static void SetLoginRequestAvailable() { }
}
