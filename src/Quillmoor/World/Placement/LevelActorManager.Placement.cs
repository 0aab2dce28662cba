namespace Quillmoor;

public sealed partial class LevelActorManager
{
    /// <summary>Floors in the ground stand a little further apart, and what lies under the house closes the gap.</summary>
    private const float DecorationRise = 0.8000002f;

    private static readonly Vector3 PvpPlace = new(175, .7f, 11);

    /// <summary>What a level stands on.</summary>
    public SceneObject? LvBase(LevelData lvData)
    {
        if (lvData.IsInnLevel || lvData.IsHuntingDungeonLevel) return InnLvBase;
        if (lvData.IsBattleDungeonLevel || lvData.IsScenarioDungeonLevel) return DungeonLvBase;
        if (lvData.IsPvpLevel) return PvpLvBase;
        LoggerQM.Error("[LevelActorManager] NotSupported Level Category : " + lvData.Spec.LevelCategory);
        return null;
    }

    public static void SetLevelDataOriginalPos(LevelData lvData)
    {
        if (lvData.LvRendering is not { } scenery) return;
        scenery.Owner.LocalPosition = lvData.IsPvpLevel ? PvpPlace
            : lvData.IsScenarioDungeonLevel || lvData.IsBattleDungeonLevel ? new(0, 0, (lvData.Floor - 1) * ClientConstants.ModuleDgnZDistance)
            : new(0, GetLevelTransformGlobalHeight(lvData), 0);
    }

    /// <summary>The height of a level's ground above that of the inn.</summary>
    public static float GetLevelTransformGlobalHeight(LevelData lvData)
    {
        if (lvData.Floor >= 0) return (lvData.Floor - 1 + .5f) * ClientConstants.InnLevelHeight;
        float height = lvData.Floor * ClientConstants.DungeonLevelHeight;
        return lvData.IsInnLevel && lvData.IsDecoLevel ? height + DecorationRise : height;
    }

    /// <summary>The floor at a height of the world.</summary>
    public int GetFloorOfGlobalHeight(float height)
    {
        const float First = ClientConstants.InnLevelHeight / 2;
        float above = height - (InnLvBase?.Position.Y ?? 0);
        if (above < 0) return (int)(above / ClientConstants.DungeonLevelHeight) - 1;
        return above < First ? 0 : (int)((above - First) / ClientConstants.InnLevelHeight) + 1;
    }

    /// <summary>A floor's sign gets a richer frame with every third level.</summary>
    public static void AddOrChangeLevelSignDeco(LevelData lvData)
    {
        if (lvData.LvRendering is not { } scenery) return;
        List<SceneObject> parts = scenery.BaseModelObjects;
        SceneObject? sign = parts.FindLast(part => part.Name.EndsWith("_Sign", StringComparison.OrdinalIgnoreCase));
        if (parts.FindLast(part => part != sign && part.Name.StartsWith("SignFrame_", StringComparison.Ordinal)) is { } old)
        {
            parts.Remove(old);
            old.DestroyNow();
        }

        if (sign is null || Templates.Create($"Prop/{GetSignDecoName(lvData.Level)}/Set", sign) is not { } frame) return;
        frame.Name = "SignFrame_";
        frame.LocalPosition = default;
        if (frame.Find<MeshBody>(inactive: true) is { } body) parts.Add(body.Owner);
    }

    /// <summary>Levels 1 to 3 share a frame, then 4 to 6, and so on.</summary>
    internal static string GetSignDecoName(int level) =>
        $"{(LevelActorSpecOfEvent.IsSummer ? "SummerSignFrame_" : "SignFrame_")}{(level + 2) / 3:00}";
}
