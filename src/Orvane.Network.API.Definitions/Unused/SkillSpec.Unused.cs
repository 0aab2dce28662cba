namespace Orvane.Network.API.Definitions.Spec;

/// <summary>Nothing reads these, and what holds may differ: a change here changes nothing in the game.</summary>
public partial class SkillSpec
{
    public const int MaxSkillCount = 10;
}
