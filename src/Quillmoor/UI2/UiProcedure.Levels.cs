/*
 * Gives floors their signs, keeps interface parts inside an inn floor, and turns cost and level
 * types into words, colors and pop-ups. A sign lives from AttachLevelBaseUI to DetachLevelBaseUI,
 * and LevelData.LevelUi is the link between the two. The other methods keep no state.
 */
namespace Quillmoor;

public static partial class UiProcedure
{
    /// <summary>Makes the sign of a floor; other levels have none.</summary>
    public static void AttachLevelBaseUI(LevelData lvData)
    {
        string? path = lvData.IsHuntingDungeonLevel ? "UI2/Level/LevelBaseUiForDgn" : lvData.IsInnLevel ? "UI2/Level/LevelBaseUiForInn" : null;
        if (path is null || Templates.Create<LevelBaseUI>(path) is not { } sign) return;
        lvData.LevelUi = sign;
        sign.Owner.Name = "UI-" + lvData.Spec.UniqueName;
        sign.Initialize(lvData);
        // Hung up only after Initialize, and placed only once it has its parent, since Keep.Local
        // leaves the local numbers to be read against the new one.
        sign.Owner.SetParent(MainBaseUiPanel.Instance.PanelContents, Keep.Local);
        sign.UpdatePosition();
        sign.Owner.LocalScale = Vector3.One;
    }

    public static void DetachLevelBaseUI(LevelData lvData)
    {
        // A level that never got a sign passes through here unchanged.
        lvData.LevelUi?.Owner.DestroyNow();
        lvData.LevelUi = null;
    }

    /// <summary>Keeps an interface part inside its floor: first below the ceiling, then above the ground.</summary>
    public static void SnapUiToOwnerLevel(SceneObject thing, float uiHeight, LevelData? lvData)
    {
        if (lvData is not { IsInnLevel: true, LvRendering.UiLimit: var limit }) return;
        (float y, float half) = (thing.LocalPosition.Y, uiHeight * .5f);
        // X of the limit is the ground and Y the ceiling; both corrections are measured from the
        // old y. With limits 0 and 100 and a height of 20, y = 95 reaches 105 and becomes 90,
        // while y = 4 reaches down to -6 and becomes 10.
        float snapped = y - MathF.Max(0, y + half - limit.Y) + MathF.Max(0, limit.X - (y - half));
        if (snapped != y) thing.LocalPosition = thing.LocalPosition with { Y = snapped };
    }

    public static void ChangeLayersRecursively(SceneObject? thing, string name)
    {
        if (thing.Exists()) thing.SetLayerOfAll(Layers.Number(name));
    }

    public static string CostTypeToString(CostType type) => type switch
    {
        CostType.Gold => "G",
        CostType.Gem => ConstString.UI_InnCustom_EnhanceCostTypeGem,
        _ => "??",
    };

    public static Color CostTypeToColor(CostType type) => type switch
    {
        CostType.Gem => ClientConstants.UI_InnCustom_GemColor,
        CostType.Gold => new(1, .92f, .016f),
        _ => Color.White,
    };

    /// <summary>The name of the inn's floors of a type.</summary>
    public static string LevelTypeToString(LevelType type)
    {
        // Goes from the type to a spec name, from there to the spec, and by its UiId to the
        // translated name; without such a spec it gives "??".
        string name = CommonCalculator.GetLevelSpecNameFromInnLevelType(type);
        return Game.LevelSpec.SpecList.Find(spec => spec.UniqueName == name) is { } spec ? Game.LevelActorNameLang.FindByName(spec.UiId) : "??";
    }

    /// <summary>
    /// Opens nothing for a cost that is neither gold nor gem.
    /// </summary>
    public static void CreatePopUpNotEnoughCost(CostType costType)
    {
        if (costType == CostType.Gold) UiWinSimpleNotification.CreateA1(ConstString.NotEnoughGold);
        else if (costType == CostType.Gem) UiWinSimpleConfirm.CreateNotEnoughGemPopUp();
    }
}
