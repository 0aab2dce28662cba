/*
 * Names the effects used in levels and lists which of them each kind of level loads.
 * LevelActorEffectManager looks up the row of its level's type in LevelEffects, adds the
 * environment effect from the level's spec and passes the paths to its loader. The same constants
 * serve to ask for an instance later, so an effect has to stand in the row of each kind of level
 * that wants it.
 */
namespace Quillmoor;

/// <summary>The effects that belong to kinds of levels.</summary>
public static class LevelActorEffectNames
{
    public const string WormHole = "WormHole_01";
    public const string DungeonGateFloorGlow_01 = "DungeonGateFloorGlow_01";
    public const string DungeonGateFloorGlow_02 = "DungeonGateFloorGlow_02";
    public const string DungeonGateFloorGlow_03 = "DungeonGateFloorGlow_03";
    public const string DungeonGateFire_01 = "DungeonGateFire_01";
    public const string BedroomFire_01 = "BedroomFire_01";
    public const string BlacksmithRoomFire_01 = "BlacksmithRoomFire_01";
    public const string BlacksmithRoomFire_02 = "BlacksmithRoomFire_02";
    public const string BlacksmithFireSmoke_01 = "fx_firesmoke_01/fx_firesmoke_01";
    public const string BlacksmithAnvilHit_01 = "Effect_Blacksmith_01/Effect_Blacksmith_01";
    public const string InnOwnerRoomSmokeStack = "fx_pt_smoke_01/fx_pt_smoke_01";
    public const string GameSlot_01 = "fx_gameslot_01/fx_gameslot_01";
    public const string GameSlot_02 = "fx_gameslot_02/fx_gameslot_02";
    public const string GameArrow_01 = "fx_gamearrow_01/fx_gamearrow_01";
    public const string MonsterSpawn_01 = "fx_monsterspawn_01/fx_monsterspawn_01";
    /// <summary>
    /// The constant and the path needn't share a name: this one leads to fx_revival_01,
    /// Evolution_01 to fx_absorb_01 and Reinforece_01 to ReinforceFinal. Search for the constant,
    /// not the path, to find its users.
    /// </summary>
    public const string Rebirth_01 = "fx_revival_01/fx_revival_01";
    public const string EnemyAura_01 = "fx_enemyaura_01/fx_enemyaura_01";
    public const string DungeonDust_01 = "fx_dungeonparticle_01/fx_dungeonparticle_01";
    public const string Leaf_01 = "fx_leaf_01/fx_leaf_01";
    public const string Note_01 = "fx_note_01/fx_note_01";
    public const string Note_02 = "fx_note_02/fx_note_02";
    public const string FusionMain_01 = "FusionMain_01";
    public const string FusionTeleport_02 = "FusionTeleport_02";
    public const string Evolution_01 = "fx_absorb_01/fx_absorb_01";
    public const string Reinforece_01 = "ReinforceFinal";
    public const string ShopSmoke_01 = "fx_pt_smoke_03/fx_pt_smoke_03";
    public const string VictoryFirework = "fx_resultwin_01/fx_resultwin_01";
    public const string PcChangeEffect_01 = "pc_change_effect_01/pc_change_effect_01";

    /// <summary>
    /// A kind without a row is no error: the manager falls back to an empty list and loads the
    /// environment effect alone. A second row for the same kind would silently replace the first,
    /// as the initializer assigns by key. Rows differ even among similar kinds; FloorDungeon, for
    /// one, has no VictoryFirework, while ModuleDungeon and PvP do.
    /// </summary>
    public static IReadOnlyDictionary<LevelType, string[]> LevelEffects { get; } = new Dictionary<LevelType, string[]>
    {
        [LevelType.DungeonGate] = [WormHole, DungeonGateFloorGlow_01, DungeonGateFloorGlow_02, DungeonGateFloorGlow_03, DungeonGateFire_01],
        [LevelType.Lobby] = [Leaf_01],
        [LevelType.InnOwnerRoom] = [WormHole, InnOwnerRoomSmokeStack],
        [LevelType.Bedroom] = [BedroomFire_01],
        [LevelType.Shop] = [ShopSmoke_01],
        [LevelType.TrainingRoom] = [FusionMain_01, FusionTeleport_02, Evolution_01, Reinforece_01],
        [LevelType.Blacksmith] = [BlacksmithRoomFire_01, BlacksmithRoomFire_02, BlacksmithFireSmoke_01, BlacksmithAnvilHit_01],
        [LevelType.GameRoom] = [GameSlot_01, GameSlot_02, GameArrow_01],
        [LevelType.ModuleDungeon] = [MonsterSpawn_01, Rebirth_01, EnemyAura_01, DungeonDust_01, VictoryFirework, PcChangeEffect_01],
        [LevelType.PvP] = [MonsterSpawn_01, Rebirth_01, EnemyAura_01, VictoryFirework],
        [LevelType.FloorDungeon] = [MonsterSpawn_01, Rebirth_01, EnemyAura_01],
        [LevelType.Pub] = [Note_01, Note_02],
    };
}
