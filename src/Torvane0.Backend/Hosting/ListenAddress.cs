/*
 * Turns "HOST:PORT" into an address to bind and a host name to hand out, which differ when the
 * host is a name or stands for every interface. Port 0 is accepted here; BackendHost puts the
 * bound port in its place once the server has started.
 */
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Torvane0.Backend;

/// <summary>Where the backend listens, and the host name under which clients reach it there.</summary>
internal sealed record ListenAddress(IPAddress Ip, int Port, string PublicHost)
{
    public bool IsLoopback => IPAddress.IsLoopback(Ip);

    public static ListenAddress Parse(string text)
    {
        // The last colon splits the text, since an IPv6 host has its own: "[::1]:8080" gives "::1"
        // and 8080. A result below 1 means no colon or no host.
        int colon = text.LastIndexOf(':');
        if (colon < 1 || !ushort.TryParse(text[(colon + 1)..], out ushort port))
        {
            throw new BackendException($"\"{text}\" is not HOST:PORT.");
        }

        string host = text[..colon].Trim('[', ']');
        if (!IPAddress.TryParse(host, out var ip))
        {
            return new ListenAddress(Resolve(host), port, host);
        }

        // Clients cannot connect to a wildcard address, so they are given this machine's own.
        bool isEveryInterface = ip.Equals(IPAddress.Any) || ip.Equals(IPAddress.IPv6Any);
        return new ListenAddress(ip, port, (isEveryInterface ? NetworkAddress() : ip).ToString());
    }

    /// <summary>
    /// Leaves out the closing slash, and the port where it is the scheme's default.
    /// </summary>
    public string Root(string scheme) => new UriBuilder(scheme, PublicHost, Port).Uri.GetLeftPart(UriPartial.Authority);

    public override string ToString() => new IPEndPoint(Ip, Port).ToString();

    private static IPAddress Resolve(string host)
    {
        try
        {
            // False sorts before true, so IPv4 addresses come first. An empty result makes First
            // throw InvalidOperationException, caught below.
            return Dns.GetHostAddresses(host).OrderBy(ip => ip.AddressFamily != AddressFamily.InterNetwork).First();
        }
        catch (Exception error) when (error is SocketException or ArgumentException or InvalidOperationException)
        {
            throw new BackendException($"Unknown host \"{host}\".", error);
        }
    }

    /// <summary>This machine's address on its network; the interface with a gateway wins over virtual bridges.</summary>
    private static IPAddress NetworkAddress() => NetworkInterface.GetAllNetworkInterfaces()
        .Where(adapter => adapter.OperationalStatus == OperationalStatus.Up)
        .Select(adapter => adapter.GetIPProperties())
        .OrderByDescending(properties => properties.GatewayAddresses.Count)
        .SelectMany(properties => properties.UnicastAddresses, (_, unicast) => unicast.Address)
        .FirstOrDefault(ip => ip.AddressFamily == AddressFamily.InterNetwork && !IPAddress.IsLoopback(ip), IPAddress.Loopback);
}
