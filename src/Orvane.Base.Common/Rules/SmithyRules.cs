using Orvane.Network.API.Definitions.Spec.ItemGen;

namespace Orvane.Base.Common.Rules;

/// <summary>What the smith's windows promise and the server holds to.</summary>
public static class SmithyRules
{
    public static int ModifyCost(ItemGenModifySpec row, int fixedCount) => row.Cost + row.FixCosts.Take(fixedCount).Sum();

    /// <summary>Before the workers' mastery.</summary>
    public static int ModifySeconds(ItemGenModifySpec row, BlacksmithSpec? smithy) => (int)(row.RunningTime * (1 - (smithy?.ConvertTime ?? 0)));

    /// <summary>One option at least has to change.</summary>
    public static int MostFixedOptions(int optionCount) => optionCount - 1;

    /// <summary>The weight of an inner grade in a catalyst's draw; 0 for a rarity that no catalyst has.</summary>
    public static int CatalystWeight(ItemGenInnerGradeSpec row, Rarity catalystGrade) => catalystGrade switch
    {
        Rarity.Grade1 => row.FrequencyByCatalystGrade1,
        Rarity.Grade2 => row.FrequencyByCatalystGrade2,
        Rarity.Grade3 => row.FrequencyByCatalystGrade3,
        Rarity.Grade4 => row.FrequencyByCatalystGrade4,
        Rarity.Grade5 => row.FrequencyByCatalystGrade5,
        _ => 0,
    };
}
