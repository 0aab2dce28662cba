/*
 * Describes a made-up opponent with a formation, one level for all and five separate hero names,
 * null where unset.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>An arena opponent made up by the server.</summary>
public class ArenaDummySpecData
{
    public string UserName;
    public int FormationID;
    public int HeroLevel;
    public string HeroUniqueName01;
    public string HeroUniqueName02;
    public string HeroUniqueName03;
    public string HeroUniqueName04;
    public string HeroUniqueName05;
    public HeroGrade HonorArenaGrade;
}
