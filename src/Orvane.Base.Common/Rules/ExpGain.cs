namespace Orvane.Base.Common.Rules;

/// <summary>Where a gain of experience ends.</summary>
/// <param name="Needs">What each level on the way asked for, the one that was not reached included: gauges roll over by these.</param>
public readonly record struct ExpGain(int Level, long Exp, List<long> Needs);
