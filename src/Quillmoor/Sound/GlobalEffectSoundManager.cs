/*
 * Loads a fixed list of named sounds and plays them on request. Init turns each name into a source
 * through the effect sound manager and stores it in a dictionary; the public methods then look
 * their name up through Play. Level-ups are also played from an account event, to which Init
 * subscribes once the whole list is loaded. Code that needs the sounds ready can wait on
 * WaitInitialization.
 */
namespace Quillmoor;

/// <summary>The sounds that belong to no body and no level. They are heard at the listener; one that isn't loaded yet is left out.</summary>
public sealed class GlobalEffectSoundManager
{
    /// <summary>
    /// Each name serves as clip name, as key into the table of sound settings and as key in the
    /// dictionary here, so a changed value must match the asset and its row.
    /// </summary>
    public const string levelUpSoundName = "Inn_levelup_01";
    public const string rebirthSoundName = "revival_01";
    /// <summary>
    /// BGM_ in a name has no effect on playing: whether the music steps back for a sound depends on
    /// the type in its settings row.
    /// </summary>
    public const string dungeonVictorySoundName = "BGM_WinResult";
    public const string dungeonFailedSoundName = "BGM_LoseResult";
    public const string innLevelConstructionSoundName = "BGM_Build";
    public const string dungeonEnterSoundName = "UI_DungeonEnter";
    public const string combatReadySoundName = "CombatReady";
    public const string bossWarningSoundName = "Warning";
    public const string resultPopUpSoundName = "ResultPopup";
    public const string exploreResultPopUpSoundName = "AdventureResultPopup";
    public const string recruitingStartSoundName = "RecruitingStart";
    public const string recruitingEndSoundName = "RecruitingEnd";
    public const string worldChangeEffectSoundName = "ui_btn_change";
    public const string blackSmithCommonEnterDirectSoundName = "BGM_WeaponEnhance_01";
    public const string trainingRoomEnhanceSoundName = "BGM_PCEnhance_01";
    public const string trainingRoomSkillUpSoundName = "BGM_PCSkillUp_01";
    public const string trainingRoomTranscendSoundName = "BGM_PCTranscend_01";
    public const string shopLuckybannerSoundName = "shop_luckybanner";
    public const string openBookSoundName = "Gacha_OpenBook";
    public const string slotSpinSoundName = "Slot_Spin";
    public const string slotStopSoundName = "Slot_Stop";
    public const string slotWinSoundName = "Slot_Win";
    public const string cardSoundName = "Gacha_Card";
    public const string rareCardSoundName = "Gacha_RareCard";

    /// <summary>
    /// The order is the loading order, so earlier names can be heard sooner. A constant left out of
    /// this list is never loaded, and its play method stays silent.
    /// </summary>
    private static readonly string[] Names =
    [
        levelUpSoundName, rebirthSoundName, dungeonVictorySoundName, dungeonFailedSoundName, innLevelConstructionSoundName, dungeonEnterSoundName,
        combatReadySoundName, bossWarningSoundName, resultPopUpSoundName, exploreResultPopUpSoundName, recruitingStartSoundName,
        recruitingEndSoundName, worldChangeEffectSoundName, blackSmithCommonEnterDirectSoundName, trainingRoomEnhanceSoundName,
        trainingRoomSkillUpSoundName, trainingRoomTranscendSoundName, shopLuckybannerSoundName,
        slotSpinSoundName, slotStopSoundName, slotWinSoundName,
        openBookSoundName, cardSoundName, rareCardSoundName,
    ];

    /// <summary>
    /// A name is missing until its turn in Init has come, and its value is null if no source could
    /// be made; Play treats both alike.
    /// </summary>
    private readonly Dictionary<string, SoundSource?> sounds = [];
    /// <summary>
    /// The source last started by PlayResultPopUpSound, kept so that a level-up can stop it. It may
    /// be null or already destroyed.
    /// </summary>
    private AudioSource? result;
    /// <summary>
    /// -1 means that no level-up has sounded yet, so the first one matches no frame.
    /// </summary>
    private long lastLevelUpFrame = -1;
    private bool initDone;

    /// <summary>Loads them one after the other, so that they take no more than one worker from the inn.</summary>
    public IEnumerator<Wait> Init()
    {
        initDone = false;
        // The flag is set even if a load throws; otherwise everyone in WaitInitialization would
        // wait forever.
        try
        {
            SceneObject soundEffectObject = new("EffectSound", Game.GlobalObjects.Owner);
            foreach (string name in Names)
            {
                // A new container for each name: a load that sets nothing then yields null, not
                // the source of the name before.
                EffectSoundSourceContainer loaded = new();
                yield return Wait.For(Game.SoundControl.effectSoundManager.InitEffectSoundSource(soundEffectObject, name, loaded));
                sounds[name] = loaded.EffectSoundSource;
            }

            // Subscribed after the loop, so account level-ups during loading don't reach this
            // handler.
            Game.EventProcedure.AccountLevelUp += _ => PlayLevelUpSound();
        }
        finally
        {
            initDone = true;
        }
    }

    public IEnumerator<Wait> WaitInitialization()
    {
        yield return Wait.Until(() => initDone);
    }

    /// <summary>
    /// Several levels at once are one fanfare, not one that is several times as loud. The result that has brought them falls silent: it would clash.
    /// </summary>
    public void PlayLevelUpSound()
    {
        if (result.Exists()) result.Stop();
        // Three level-ups in frame 500 play once: the first stores 500 and the other two find it
        // there. One in frame 501 plays again.
        if (lastLevelUpFrame != GameTime.Frame) Play(levelUpSoundName);
        lastLevelUpFrame = GameTime.Frame;
    }

    public void PlayRebirthSound() => Play(rebirthSoundName);

    public void PlayDungeonVictorySound() => Play(dungeonVictorySoundName);

    public void PlayDungeonFailedSound() => Play(dungeonFailedSoundName);

    public void PlayLevelConstruction() => Play(innLevelConstructionSoundName);

    public void PlayDungeonEnterSound() => Play(dungeonEnterSoundName);

    public void PlayCombatReadySound() => Play(combatReadySoundName);

    public void PlayBossWarningSound() => Play(bossWarningSoundName);

    /// <summary>
    /// Only this sound is remembered in result; the exploration result below isn't, so a level-up
    /// doesn't silence it.
    /// </summary>
    public void PlayResultPopUpSound() => result = Play(resultPopUpSoundName);

    public void PlayExploreResultPopUpSound() => Play(exploreResultPopUpSoundName);

    public void PlayRecruitingStartSound() => Play(recruitingStartSoundName);

    public void PlayRecruitingEndSound() => Play(recruitingEndSoundName);

    public void PlayWorldChangeSound() => Play(worldChangeEffectSoundName);

    public void PlayBlackSmithCommonEnterDirectSound() => Play(blackSmithCommonEnterDirectSoundName);

    public void PlayTrainingRoomEnhanceSound() => Play(trainingRoomEnhanceSoundName);

    public void PlayTrainingRoomSkillUpSound() => Play(trainingRoomSkillUpSoundName);

    public void PlayTrainingRoomTranscendSound() => Play(trainingRoomTranscendSoundName);

    public void PlayshopLuckybannerSound() => Play(shopLuckybannerSoundName);

    public void PlaySlotSpinSound() => Play(slotSpinSoundName);

    public void PlaySlotStopSound() => Play(slotStopSoundName);

    public void PlaySlotWinSound() => Play(slotWinSoundName);

    public void PlayOpenBookSound() => Play(openBookSoundName);

    public void PlayCardSound() => Play(cardSoundName);

    public void PlayRareCardSound() => Play(rareCardSoundName);

    /// <summary>
    /// Returns the playing source, or null without any log if the name has none. The sound is
    /// placed under the SoundControl's object, not under the "EffectSound" object that holds the
    /// loaded sources.
    /// </summary>
    private AudioSource? Play(string name) => sounds.GetValueOrDefault(name)?.PlayMusicOneShotUnder(Game.SoundControl.Owner);
}
