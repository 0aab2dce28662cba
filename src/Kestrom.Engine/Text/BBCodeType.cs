/*
 * Numbers the label colours by their place in BBCodeProcedure's Codes, so both must keep one
 * order; Invalid lies just past its end.
 */
namespace Kestrom.Engine;

public enum BBCodeType
{
    Lemon,
    Yellow,
    Blue,
    Orange,
    Green,
    Red,
    SkyBlue,
    Invalid,
}
