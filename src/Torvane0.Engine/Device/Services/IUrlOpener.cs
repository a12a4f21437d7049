namespace Torvane0.Engine;

/// <summary>Hands a link to the browser or mail program. Game code calls <see cref="Device.OpenUrl"/>, which vets it first.</summary>
public interface IUrlOpener
{
    void Open(string url);
}
