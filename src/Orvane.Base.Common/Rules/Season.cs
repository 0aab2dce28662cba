namespace Orvane.Base.Common.Rules;

/// <param name="Number">0 for the one that begins with the calendar's epoch.</param>
/// <param name="End">The first moment of the next season.</param>
public readonly record struct Season(int Number, UTCDateTime Begin, UTCDateTime End);
