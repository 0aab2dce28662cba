namespace Orvane.Base.Common.Rules;

/// <summary>How the finds of guerrilla stages pile up and are used, by stage name.</summary>
public static class GuerrillaOpenInfoExtension
{
    public static void AddFinds(this Dictionary<string, GuerrillaDungeonOpenInfo> open, string stageName, int count)
    {
        if (open.TryGetValue(stageName, out GuerrillaDungeonOpenInfo? stack)) stack.StackCount += count;
        else open[stageName] = new() { StageSpecName = stageName, StackCount = count };
    }

    public static void UseFind(this Dictionary<string, GuerrillaDungeonOpenInfo> open, string stageName)
    {
        if (open.TryGetValue(stageName, out GuerrillaDungeonOpenInfo? stack) && --stack.StackCount < 1) open.Remove(stageName);
    }
}
