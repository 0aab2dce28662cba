namespace Orvane.Base.Common.Spec;

/// <summary>The name of a stat in every language.</summary>
public sealed class StatNameLangSpec
{
    public ParamType ParamType;
    public string Korean;
    public string Chinese;
    public string English;
    public string Japanese;
    public string Indonesian;
    public string Portuguese;
    public string Spanish;
}
