/*
 * Holds the rows that describe bodies, and those that link a body template to the one whose clips
 * it uses. The types carry data only; the sound list and its count are not read from the table but
 * filled in a later step.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>A body: its template, size, speeds, clips, effects and sounds.</summary>
public sealed class HeroActorSpec
{
    public string ActorUniqueName;
    public string PrefabName;
    public ActorSize Size;
    public float CollisionRadius;
    public float SightRadius;
    public float StaringAngle;
    public float BodyRadius;
    public float WalkSpeed;
    public float RunSpeed;
    public float RotateSpeed;
    public float FusionMoveSpeed;
    public float ModelScale;
    public HeroActorKnockBackType KnockBackType;
    /// <summary>
    /// Walking and running each have one animation for the inn and one for dungeons, so a body can
    /// move differently in the two places.
    /// </summary>
    public HeroAnimationType InnWalkAniType;
    public HeroAnimationType DungeonWalkAniType;
    public HeroAnimationType InnRunAniType;
    public HeroAnimationType DungeonRunAniType;
    public string DrinkProp;
    public string LevelUpEffect;
    public string DownStartEffect;
    public string SleepBaseEffect;
    public string WalkSoundR;
    public string WalkSoundL;
    public string RunSoundR;
    public string RunSoundL;
    public string SitSound;
    public string StandUpSoundR;
    public string StandUpSoundL;
    public string DownSound;
    public string AuraEffectName;
    public string WeaponAuraEffectName;

    // Not columns: filled once the table has been read.
    public string[] SoundNames = [];
    /// <summary>
    /// Is 0 until that later step, just like a body without sounds.
    /// </summary>
    public int SoundCount;
}

/// <summary>The template whose animation clips a body template uses.</summary>
public sealed class HeroActorPrefabSpec
{
    public string UniqueName;
    public string VariantFrom;
}

/// <summary>
/// Stand is value 0, so a row whose column was never set has Stand, not None.
/// </summary>
public enum HeroActorKnockBackType { Stand, Fly, None }
