/*
 * Tags each entry for observers; LoggerQM itself filters nothing by it.
 */
namespace Kestrom.Engine.Log;

public enum LogTypes
{
    Log,
    Notice,
    Warning,
    Exception,
    Error,
    Suspicious,
}
